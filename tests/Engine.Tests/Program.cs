using Engine.Tests.Graphics;

// A process has only one window, so the test that needs one starts this program beside itself.
TestPicture.Draw(args[0]);
