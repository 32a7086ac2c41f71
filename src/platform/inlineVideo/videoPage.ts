import type {InlineVideoProps} from './types';

const escaped = (text: string) => text.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);

export const videoPage = ({address, poster = '', isPaused}: InlineVideoProps) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, video {display: block; width: 100%; height: 100%; margin: 0; object-fit: cover}</style>
<video playsinline ${isPaused ? '' : 'autoplay'} poster="${escaped(poster)}" src="${escaped(address)}"></video>`;
