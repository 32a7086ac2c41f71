export {useGlide} from '@/core/useGlide';
