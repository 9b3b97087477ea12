using Dravon.Loading.AssetBundles;
using Xunit.Runner.InProc.SystemConsole;

namespace Kelmo.Tests.App;

/// <summary>
/// The program with a game on its way from the content server, in a process of its own: a test kills it. With any other arguments
/// than a test's it runs the tests, since an assembly has one entry.
/// </summary>
static class ProgramToKill
{
    /// <summary>The arguments of the program to kill: this, the user's folder, and the server's address.</summary>
    public const string Fetch = "--fetch";

    static Task<int> Main(string[] arguments)
    {
        if (arguments is not [Fetch, string folder, string address]) return ConsoleRunner.Run(arguments);
        FetchGame(folder, address);
        return Task.FromResult(0);
    }

    static void FetchGame(string folder, string address)
    {
        using var world = new World();
        UserFiles.KeepIn(folder);
        Services.Set("content", address);
        Shell.Prepare(world);
        AppController.SELECTED_WEEK = (AppConstants.Theme)35;
        world.Step();
        AssetBundleController.Instance.DownloadBundle(ContentServer.Game, AppController.SELECTED_WEEK, _ => { });
        bool isOver = false;                                          // never: it is killed, or gives up when its test has gone
        Beside.Until(() => isOver, meanwhile: () =>
        {
            WebRequest.AllEnded.Wait();
            world.Step();
        });
    }
}
