export const SCRATCH_CARD = {
  GIFT_HEADER_TEXT: 'Scratch to get exciting rewards!',
  GIFT_FOOTER_HEADING: 'Claim your surprise gifts',
  GIFT_FOOTER_SUBHEADING: 'Tap to know more about scratch cards.',
  EARN_SCRATCH_CARD: {
    SCREEN_NAME: 'How to get scratch cards',
  },
  TELL_FRIENDS: 'Tell you friends',
  T_C: 'T&Cs',
  EMPTY_SCRATCH_CARD: "Uh-oh! You're missing surprise",
  REFER_A_FRIEND: 'Refer a friend',
  TAP_TO_OPEN: 'Tap to open',
  SCRATCH_TO_REVEAL: 'Scratch to reveal the hidden prize',
  YOU_WON: 'You won!',
  SCRATCH_TITLE: 'Scratch cards',
  CREDIT: 'Credits will be added to your wallet',
};
