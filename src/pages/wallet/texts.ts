export const PAGE_TITLES = { Page_BrenmarWallet: 'Brenmar Wallet' } as const

export const TEXT_LABELS = {
  ios: { BW_ADD_MONEY: 'Add Money' },
  android: { BW_ADD_MONEY: 'Add Money Brenmar Wallet' },
  BW_BALANCE: 'Balance',
  TXN_HISTORY: 'Transaction History',
  BM_CASH: 'Brenmar Cash',
  BM_CASH_PLUS: 'Brenmar Cash+',
  BM_CASH_EXPLAINER: 'How Brenmar Cash and Cash+ Work?',
} as const
