using TransformaAguaEmVinho;

namespace Labirinto;

/// <summary>Closes before another maze or screen comes, and is opened by that one. Dark blue, as the evening of the feast to which all of it leads.</summary>
static class BlueCover
{
    static readonly SKColor colour = Mix(Denim, Night, 0.5f);

    /// <param name="by">Who has left meanwhile changes nothing any more.</param>
    public static void Close(SceneObject by, Action change) => AV_TransitionController.Instance.DoIn(() =>
    {
        if (by.Alive()) change();
        else Open();
    }, colour);

    public static void Open(Action? then = null) => AV_TransitionController.Instance.DoOut(then);
}
