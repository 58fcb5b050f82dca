import RazorpayCheckout from 'react-native-razorpay';
import { type LoadGateway } from './types';

export const loadGateway: LoadGateway = async () => (options) => RazorpayCheckout.open(options);
