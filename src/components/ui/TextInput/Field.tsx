/** The platform's text field. */
export { TextInput as Field } from 'react-native';
