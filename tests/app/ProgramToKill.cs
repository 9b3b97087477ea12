using Dravon.Loading.AssetBundles;

namespace Kelmo.Tests.App;

/// <summary>
/// The program with a game on its way from the content server, in a process of its own: a test kills it. Arguments: the
/// user's folder and the server's address.
/// </summary>
static class ProgramToKill
{
    static void Main(string[] arguments)
    {
        if (arguments is not [string folder, string address]) return;           // the test runner needs no entry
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
