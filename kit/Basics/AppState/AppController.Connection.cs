using Kelmo;
using Kelmo.Utils;

public static partial class AppController
{
    /// <summary>Seconds without any progress after which a look at the connection is given up.</summary>
    const float Patience = 10;

    /// <summary>Looks whether there is a connection, without waiting for the answer. A change of scenes doesn't end it.</summary>
    public static void CheckInternet(Action<bool> onCheckCompleted)
    {
        var holder = new RoutineHolder();
        World.Current.Scenes.Keep(new SceneObject("Connection check") { holder });
        holder.Execute(CheckInternetConnection(hasInternet =>
        {
            holder.Object.Destroy();
            onCheckCompleted(hasInternet);
        }));
    }

    /// <summary>Looks whether there is a connection, as a routine for a component that runs it.</summary>
    public static IEnumerator<Wait> CheckInternetConnection(Action<bool> onCheckCompleted)
    {
        WebRequest request = WebRequest.Get(Services.Address("probe"));
        float percent = 0, timeOut = 0;
        while (!request.IsDone)
        {
            timeOut = Math.Abs(request.Progress - percent) < 0.01f ? timeOut + Time.Delta : 0;
            if (timeOut > Patience)
            {
                request.Dispose();
                onCheckCompleted(false);
                yield break;
            }
            percent = request.Progress;
            yield return Wait.Frame;
        }
        HasInternet = string.IsNullOrEmpty(request.Error);
        request.Dispose();
        onCheckCompleted(HasInternet);
    }
}
