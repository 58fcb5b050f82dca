// The package has no types of its own.
declare module 'react-native-razorpay' {
  const RazorpayCheckout: { open: <Reply>(options: object) => Promise<Reply> };
  export default RazorpayCheckout;
}
