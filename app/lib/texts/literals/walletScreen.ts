export const WALLET_SCREEN = {
  WALLET: 'Wallet',
  TARV_CREDITS: 'Vera Dedired',
  RECENT_TRANSACTIONS: 'Recent transactions',
  YOUR_WALLET: 'Your wallet',
  LINKED_TO: (account: string) => `Linked to ${account}`,
  POINTS: (amount: string | number) => `₹${amount}`,
  EXPIRED: 'Expired',
  AMOUNT: (isCredit: boolean, amount: string | number) => `${isCredit ? '+' : '-'}${amount}`,
  EARN_MORE_TARV_CREDITS: 'Earn more Vera dedired',
  FOOTER_PRIMARY_TEXT: "That's all you have for now!",
  FOOTER_SECONDARY_TEXT: 'To earn more vera dedired, stay in a Tarvilo or refer friends.',
};
