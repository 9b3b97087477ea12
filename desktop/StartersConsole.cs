using System.Runtime.InteropServices;

namespace Kelmo.Desktop;

/// <summary>
/// Windows opens a console beside every program that doesn't say it has a window, and gives those that do say it none. What
/// is written then belongs on the console from which the program was started, if there is one.
/// </summary>
static class StartersConsole
{
    const int Output = -11, Starter = -1;

    /// <summary>To be called before anything is written.</summary>
    public static void Join()
    {
        if (OperatingSystem.IsWindows() && GetStdHandle(Output) is 0 or -1) _ = AttachConsole(Starter);      // else it goes to a file or another program
    }

    [DllImport("kernel32")]
    static extern nint GetStdHandle(int which);

    [DllImport("kernel32")]
    static extern int AttachConsole(int process);
}
