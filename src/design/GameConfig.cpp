#include "GameConfig.h"
#include "shell/Game.h"
#include <algorithm>

// Screens show the texts "tip_1" to "tip_36" and count these; events show one of these.
const QStringList GameConfig::tips = {
    "餐厅的口碑越高， 光顾的顾客越多",
    "每次营业都会消耗一天时间",
    "满足顾客的所有需求，就会获得口碑",
    "新购买的原料，需要在厨房配置，才能做出新品",
    "每单外卖能额外赚[f56b0e]2元[-]",
    "营业时可以调整排队队伍的数量",
    "雇佣合适的员工来帮助你获得更高的营业收入",
    "升级餐厅就可以雇佣更多的员工",
    "除非停职或解雇员工，否则就要支付工资",
    "员工的心情会影响其能力的发挥",
    "营业时，也可以点柜台右边的菜单来查看菜谱",
    "稀有技能[f56b0e]传菜高手[-]，自动分配食物给顾客",
    "稀有技能[f56b0e]精力旺盛[-]，可以增加营业时间",
    "稀有技能[f56b0e]冰雪精灵[-]，让制冰机自动工作",
    "这个世界里，每月只有[f56b0e]15天[-]",
    "在厨房里可以购买和升级设备并配置原料",
    "不同的设备和原料组合，会导致店铺菜单变化",
    "餐厅的[f56b0e]星级越高[-]，不但能吸引[f56b0e]更多的顾客[-]，菜品也能卖出[f56b0e]更高的价格[-]",
    "大多数水果，只有在对应的[f56b0e]季节[-]才能买到",
    "餐厅升级时会解锁新菜品",
    "连续不间断的上菜， 会得到额外的店铺[f56b0e]口碑[-]",
    "原料耗尽时，补货需要一定时间。账单在下月1日付清",
    "每月1日要交房租和发薪水",
    "在营业时制作菜品会提高[f56b0e]造诣[-]，造诣越高，菜品就能卖出[f56b0e]更高的价格[-]",
    "营业前吃早餐，可以增加当天的营业时间",
    "聘请了员工之后，记得安排他们到店里工作",
    "自身的[f56b0e]魅力[-]越高，越容易获得好感",
    "自身的[f56b0e]体能[-]越高，营业时间越长",
    "积攒口碑餐厅就会升级",
    "滚动屏可以向左滑动哦",
    "餐厅升级时会解锁新菜品",
    "装修自宅可以提高能量恢复速度和上限",
    "个人-设置中可以对游戏的各种功能进行控制",
    "拖动菜品时不需要对准柜台，拖到原料偏上的位置即可。可以在教学关里查看具体范围并练习",
    "体能越高，营业时间就越长，也就有更多的顾客",
    "魅力越高，就能获得更多的顾客点赞，餐厅升级就会更快",
};

const QStringList GameConfig::manageTrainTypesDesc = {
    "充分了解自我\n[f56b0e]强化某个正面特征的效果[-]",
    "顽石还是璞玉？只有试试才知道\n[f56b0e]平庸[-]的角色，[f56b0e]可能获得符合自身属性的特征[-]",
    "感受世间的真善美\n角色的[f56b0e]立场向无私方向[-]演化\n概率消除与立场相关的负面特征",
    "感受竞争的残酷\n角色的[f56b0e]立场向自私方向[-]演化\n概率消除与立场相关的负面特征",
    "爱拼才会赢\n角色的[f56b0e]性格向主动方向[-]演化\n概率消除与性格相关的负面特征",
    "人生太渺小\n角色的[f56b0e]性格向被动方向[-]演化\n概率消除与性格相关的负面特征",
    "对自己要狠一点！\n[f56b0e]概率额外获得一个符合自身属性的特征\n（每个角色最多只能有2个特征）[-]",
    "中正平和才是正道\n角色的[f56b0e]立场和性格变为中庸和沉稳[-]\n并消除所有特征",
};

int GameConfig::GetDishProficencyLevel(int p)
{
    return int(std::count_if(dishProficencyThreshold.begin(), dishProficencyThreshold.end(),
                             [p](int threshold) { return p >= threshold; }));
}

int GameConfig::GetNextProficencyLevelValue(int level)
{
    return level < 1 || level > GetMaxProficencyLevel() ? 0 : dishProficencyThreshold[level - 1];
}

QString GameConfig::GetServerURL()
{
    return Game::IsIAPEnabled() ? ostrelIAPServerURL : officalServerURL;
}
