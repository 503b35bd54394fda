#pragma once

// Presents for the first three days on which the game is played, one after the other.
namespace NewOwnerGifts
{
inline constexpr int days = 3;
int Of(int day); // a thing for the bag
bool IsReceived(int day);
bool IsReady(int day); // waits to be taken
int Waiting(); // how many do
void Take(int day); // or an earlier one that waits
} // namespace NewOwnerGifts
