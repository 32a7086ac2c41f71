/** An empty answer is a failed load: drawn, it would say that nothing is shared. */
export async function filled<Answer>(call: Promise<Answer | null>): Promise<Answer> {
  const answer = await call;
  if (!answer) throw new Error('The answer is empty');
  return answer;
}
