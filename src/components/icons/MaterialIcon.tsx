export { default as MaterialIcon } from '@expo/vector-icons/MaterialCommunityIcons';
