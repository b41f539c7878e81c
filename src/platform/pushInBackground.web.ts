export {}; // browsers show whole messages
