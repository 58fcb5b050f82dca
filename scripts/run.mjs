import { spawn, spawnSync } from 'node:child_process';

/** Runs a command of an installed package and shows its output. Ends the script if it fails. */
export function run(command, args, options) {
  console.log(`\n> ${command} ${args.join(' ')}`);
  const { status } = spawnSync('npx', ['--no-install', command, ...args], {
    stdio: 'inherit',
    ...options,
  });
  if (status !== 0) process.exit(status ?? 1);
}

/**
 * Runs independent commands at the same time. Prints the whole output of each command when it has
 * ended, and lists the failed commands at the end.
 */
export async function runTogether(commands) {
  const env = { ...process.env, ...(process.stdout.isTTY && { FORCE_COLOR: '1' }) };
  const failed = [];
  console.log(
    ['Running at the same time:', ...commands.map((words) => words.join(' '))].join('\n  '),
  );
  await Promise.all(
    commands.map(async (words) => {
      const { status, output } = await listenTo(spawn('npx', ['--no-install', ...words], { env }));
      const line = words.join(' ');
      console.log(`\n> ${line}${status === 0 ? '' : ' FAILED'}\n${output.trimEnd()}`);
      if (status !== 0) failed.push(line);
    }),
  );
  if (failed.length === 0) {
    console.log('\nAll is fine.');
    return;
  }
  console.error(`\nFailed:\n${failed.map((line) => `  npx ${line}`).join('\n')}`);
  process.exitCode = 1;
}

function listenTo(child) {
  let output = '';
  for (const stream of [child.stdout, child.stderr])
    stream.setEncoding('utf8').on('data', (text) => (output += text));
  return new Promise((resolve, reject) => {
    child.on('error', reject);
    child.on('close', (status) => resolve({ status, output }));
  });
}
