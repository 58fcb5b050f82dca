/** Apart from the tables that hold it, so that an amount doesn't bring all their texts along. */
export const rupee = '₹';
