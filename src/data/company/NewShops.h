#pragma once
#include <functional>
#include <vector>

struct ShopConfig;

// The kinds of shops that the company has not got yet. Each opens to those who have led the one before to the top.
namespace NewShops
{
std::vector<const ShopConfig *> Missing();
const ShopConfig *Required(int type); // the kind that must have grown first, of the company's last shop for type 0
bool IsReady(int type);
void Found(int type, std::function<void()> then); // pays for its decoration; the rent comes with the months
} // namespace NewShops
