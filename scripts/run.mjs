import { spawnSync } from 'node:child_process';

/** Runs a command of the workspace with its output shown, and ends the script where it fails. */
export function run(command, args, options) {
  console.log(`\n> ${command} ${args.join(' ')}`);
  const { status } = spawnSync('npx', ['--no-install', command, ...args], {
    stdio: 'inherit',
    ...options,
  });
  if (status !== 0) process.exit(status ?? 1);
}
