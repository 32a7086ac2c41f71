import './timers';
import './nativeModules';
