export {partId} from '@/core/testId';
