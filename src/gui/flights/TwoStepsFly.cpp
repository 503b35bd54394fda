#include "TwoStepsFly.h"
#include "UIObjectFly.h"

void TwoStepsFly::onStart()
{
    UIObjectFly::Play({{.item = parentItem(),
                        .dest_1 = dest_1,
                        .dest_2 = dest_2,
                        .delay_of_step_two = delay_of_step_two,
                        .duration_1 = duration_1,
                        .duration_2 = duration_2}});
}

#include "moc_TwoStepsFly.cpp"
