#include "Bench.h"
#include "data/company_fixture.h"
#include "support/TestTown.h"

// A year in the town must fit into a loading screen. In a big town, each person may take at most three times as long as
// in a small one.
namespace
{
double year(int people)
{
    Small::Company company;
    return Bench::median(3, [&] { TestTown(company.world, people).passDays(180); });
}

const Bench::Row town("town_year", "ms", 3000, [] { return year(1000); });
const Bench::Row yearsOfGrowth("town_year_each_of_10000_to_100", "times", 3,
                               [] { return year(10000) / year(100) / 100; });
} // namespace
