import RazorpayCheckout from 'react-native-razorpay';
import { type OpenGateway } from './types';

export const openGateway: OpenGateway = (options) => RazorpayCheckout.open(options);
