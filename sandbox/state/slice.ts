/**
 * What one service remembers about a line, a user or the whole sandbox. It is seeded at first use and goes with its
 * owner, so each sandbox starts anew.
 */
export function slice<Owner extends object, Memory>(seed: (owner: Owner) => Memory) {
  const memories = new WeakMap<Owner, Memory>();
  return (owner: Owner) => {
    const memory = memories.get(owner) ?? seed(owner);
    memories.set(owner, memory);
    return memory;
  };
}
