export { routingInstrumentation, startErrorReporter } from './sentry';
