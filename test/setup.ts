import './nativeModules';
