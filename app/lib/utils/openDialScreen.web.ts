let shown = '';
let announce = () => {};

/** Shows the number, because many browsers cannot call it, and none reports that. */
export async function openDialScreen(phoneNumber: string) {
  shown = phoneNumber;
  announce();
}

export const numberToCall = {
  read: () => shown,
  clear: () => void openDialScreen(''),
  /** Only for `CallSheet`, which shows the number. */
  subscribe(listener: () => void) {
    announce = listener;
    return () => {
      announce = () => {};
    };
  },
};
