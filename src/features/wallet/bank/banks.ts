/** In the picker's order. `mark` and `color` make the bank's icon. */
export const BANKS = [
  { code: 'CMBCCNBS', name: '招商银行', mark: '招', color: '#c8313a' },
  { code: 'ICBKCNBJ', name: '工商银行', mark: '工', color: '#d03a2f' },
  { code: 'PCBCCNBJ', name: '建设银行', mark: '建', color: '#2458a6' },
  { code: 'SPDBCNSH', name: '上海浦东发展银行', mark: '浦', color: '#27407f' },
  { code: 'ABOCCNBJ', name: '农业银行', mark: '农', color: '#1d9481' },
  { code: 'FJIBCNBA', name: '兴业银行', mark: '兴', color: '#22589b' },
  { code: 'BJCNCNBJ', name: '北京银行', mark: '京', color: '#d9413a' },
  { code: 'EVERCNBJ', name: '光大银行', mark: '光', color: '#7a3d96' },
  { code: 'MSBCCNBJ', name: '民生银行', mark: '民', color: '#2b8f8a' },
  { code: 'SZCBCNBS', name: '平安银行', mark: '平', color: '#e8641c' },
  // The server knows this code with seven characters.
  { code: 'SZDBCNB', name: '深圳银行', mark: '深', color: '#2b8fcb' },
  { code: 'COMMCNSH', name: '交通银行', mark: '交', color: '#243f85' },
  { code: 'CIBKCNBJ', name: '中信银行', mark: '信', color: '#cc2f35' },
  { code: 'GDBKCN22', name: '广发银行', mark: '广', color: '#b92d3a' },
];

/**
 * Gives undefined for a missing or unlisted code, and callers rely on that: the binding form shows
 * its prompt, the card screen a plain ground. The match is exact, so the seven-character "SZDBCNB"
 * is found only as it stands in the list, and padding it to eight like the others would find
 * nothing.
 */
export const findBank = (code: string | undefined) => BANKS.find((bank) => bank.code === code);
