// Traditional Chinese as Taiwan reads it: the signs are converted one by one, words are chosen here.
// Never let a converter choose words: it takes a menu for a computer's and stores fish as files.
import { Converter } from 'opencc-js'

// Signs that the converter gets wrong, because they stand for two.
const signs = `
  臺面=檯面 一根面=一根麵 讓面=讓麵 是面唯一=是麵唯一 面是主角=麵是主角 好的面=好的麵 蝦面=蝦麵 面包=麵包
  油漆幹=油漆乾 沒幹呢=沒乾呢 幹炒=乾炒 鍾=鐘 鍾愛=鍾愛 鍾情=鍾情 最多隻=最多只 很贊=很讚 天后=天後 海里撈=海裡撈 一系，=一繫， 籤一位=簽一位 魷魚須=魷魚鬚
  紅豆卷=紅豆捲 鼕=冬 範=范 眯=瞇 嘗過=嚐過 嘗嘗=嚐嚐 不許粘=不許黏
  揹=背 傢俱=家具 盃=杯 溼=濕 臺=台 佈=布 麵糰=麵團 “=「 ”=」 ‘=『 ’=』`

// Words that Taiwan has others for.
const words = `
  早飯=早餐 晚飯=晚餐 橙子=柳橙 橙汁=柳橙汁 藏紅花=番紅花 調料=調味料 錫紙=鋁箔 裱蛋糕=做蛋糕 那不勒斯=拿坡里 巴倫西亞=瓦倫西亞 打包=外帶
  漲工資=加薪 工資=薪水 年會=尾牙 包間=包廂 首付=頭期款 砍價=殺價 不砍了=不殺價了 胡蘿蔔=紅蘿蔔 擀麵杖=擀麵棍 能幹什麼=能做什麼 來幹什麼=來做什麼 平局=平手 一沓=一疊 攢進度=集進度 攢滿=集滿 攢=存 信息=資訊 概率=機率 倒計時=倒數
  文件夾=資料夾 字符=字元 雇傭=僱用 僱傭=僱用 確定麼=確定嗎 繼續麼=繼續嗎 參加麼=參加嗎 興趣麼=興趣嗎 好了麼=好了嗎 上崗啦=上工啦 高端人才=頂尖人才
  磁盤=磁碟 芝士=起司 奶酪=起司 黃油=奶油 卡仕達=卡士達 意麵=義大利麵 意大利=義大利 菠蘿=鳳梨 土豆=馬鈴薯 裱花=擠花 鐵盤=鐵板 菜譜=食譜 夜宵=宵夜
  烤糊=烤焦 烤不糊=烤不焦 不糊卡=不焦卡 不許糊=不許焦 糊味=焦味 糊了=焦了 煮糊水=把水燒乾
  外賣送出去=外送出門 外賣=外送 騎手=外送員 頭盔=安全帽 地鐵=捷運 早高峰=上班尖峰 自行車=腳踏車 大巴=遊覽車 空調=冷氣 服務員=服務生
  賬=帳 簡歷=履歷 合同=合約 應聘=應徵 招工=徵人 招人=徵人 試工=試用 員工幹活=員工做事 幹活=工作 活兒=工作 單位=公司 報了班=去補習了 零花錢=零用錢
  保質期=保存期限 釐米=公分 塑料=塑膠 馬甲=背心 衛衣=帽T 大爺=阿伯 集市=市集 缺點啥=缺了什麼 哪兒=哪裡 這兒=這裡 那兒=那裡 覆盤=重播
  程序員=工程師 博主=部落客 登錄=登入 服務器=伺服器 網絡=網路 屏幕=螢幕 設置=設定 設備=裝置 卸載=移除 文件=檔案 自動保存=自動存檔
  雲存檔=雲端存檔 云存檔=雲端存檔 用戶協議=使用者條款 隱私政策=隱私權政策 遊客=訪客 身份證號碼=身分證字號 身份=身分
  胳膊酸=手臂痠 胳膊=手臂 亮堂=明亮 波點=圓點 背帶褲=吊帶褲 海魂衫=水手條紋衫 耳釘=耳針 小領導=小主管 鐵桿粉絲=死忠粉絲 阿嚏=哈啾 分揀員=理貨員 蛋撻=蛋塔 雞翅中=雞中翅
  轉發了=轉貼了 刷新求職者=換一批求職者 加載完畢=載入完畢 爲人民服務=為民服務 為人民服務=為民服務 一頁信息=一頁`

const chosen = new Map(`${signs} ${words}`.trim().split(/\s+/).map((pair) => pair.split('=')))
const longestFirst = [...chosen.keys()].sort((a, b) => b.length - a.length)
const pattern = new RegExp(longestFirst.join('|'), 'g')
const convert = Converter({ from: 'cn', to: 'tw' })

export const toTaiwan = (text) => convert(text).replace(pattern, (word) => chosen.get(word))
