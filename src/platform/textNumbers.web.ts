export {}; // browsers pass over what they can't read
