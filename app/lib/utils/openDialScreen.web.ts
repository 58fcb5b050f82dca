let shown = '';
let announce = () => {};

/**
 * Shows the phone number to the guest. Many browsers cannot make calls, and no browser tells the
 * app whether it can.
 */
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
