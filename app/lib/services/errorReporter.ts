export { captureException, routingInstrumentation, startErrorReporter } from './sentry';
