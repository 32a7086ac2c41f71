export {useFollowed} from '@/core/useFollowed';
