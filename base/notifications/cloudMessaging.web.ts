export { silentMessaging as cloudMessaging } from './silentMessaging';
