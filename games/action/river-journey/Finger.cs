namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Where the child's finger is.</summary>
static class Finger
{
    /// <summary>It lies on this thing and on nothing before it, whether it came down there or slid there.</summary>
    public static bool IsOn(SceneObject it) => Input.Pointer.IsDown && Input.Pointer.Under.FirstOrDefault() == it;
}
