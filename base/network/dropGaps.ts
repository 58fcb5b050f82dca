/**
 * Removes null from all lists of an answer, at any depth, so that callers need not check for null.
 * Changes the answer itself.
 */
export function dropGaps<Answer>(answer: Answer): Answer {
  if (Array.isArray(answer)) {
    return answer.filter((entry) => entry !== null).map(dropGaps) as Answer;
  }
  if (answer && typeof answer === 'object') {
    const fields = answer as Record<string, unknown>;
    for (const name of Object.keys(fields)) fields[name] = dropGaps(fields[name]);
  }
  return answer;
}
