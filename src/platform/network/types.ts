export type Network = {
  /** Reports the present state and then every change (null while it is not known). Gives back how to stop. */
  watch(listener: (isConnected: boolean | null) => void): () => void;
};
