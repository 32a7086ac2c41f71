export type InlineVideoProps = {address: string; poster?: string; isPaused: boolean};
