#pragma once
#include <functional>

// The one way to buy. Who closes the game at any moment finds both, the price paid and the thing, or neither.
//
//     Purchase::Pay({.diamonds = 20}, [] { Game::PlayerRecord().challengeTickets += 1; });
namespace Purchase
{
struct Price {
    int coins = 0;
    int diamonds = 0;
};

// Checks, pays, runs `then`, saves. Refused, the player was told why and `then` is forgotten. `then` may come later
// than this returns, when a server has confirmed the payment: what it refers to must still be there.
bool Pay(Price price, std::function<void()> then);
} // namespace Purchase
