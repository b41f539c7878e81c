export {}; // browsers tell of touches themselves
