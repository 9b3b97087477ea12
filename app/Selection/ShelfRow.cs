namespace Kelmo.App;

/// <summary>Sets what it holds side by side, each with the room that it says it needs, around its own middle.</summary>
sealed class ShelfRow : Component
{
    int placed;

    public void Arrange()
    {
        float first = -Object.Children.Sum(it => it.Size.X) / 2, x = first;
        foreach (SceneObject it in Object.Children)
        {
            it.X = x + it.Size.X / 2;
            x += it.Size.X;
            it.IsFarOff = it.X - first > Camera.ScreenSize.X;
        }
        placed = Object.Children.Count;
    }

    protected override void OnCreated() => Arrange();

    protected override void OnAfterFrame()
    {
        if (Object.Children.Count != placed) Arrange();
    }
}
