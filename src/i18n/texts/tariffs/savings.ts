export const savingsTexts = {
  "Activated {{count}} times": "{{count}}回作動",
  "Amount of Energy Saved": "節約額",
  "Amount {{YYYYMM}}": "{{YYYYMM}}の電気料金",
  "BREAK DOWN": "内訳",
  "Cumulative total: about {{total_saved_cost}} yen": "累計：約{{total_saved_cost}}円",
  "Usage of energy saving feature": "節電機能の利用状況",
  "you have saved.": "節約しました。",
  "{{yyyymm}} Amount of energy saved": "{{yyyymm}}の節約額",
} as const;
