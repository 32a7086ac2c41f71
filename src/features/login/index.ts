export {TermsAndConditionContent} from './components/TermsAndConditionContent';
