namespace Kelmo.App;

/// <summary>Sets what it holds side by side, each with the room that it says it needs, around its own middle.</summary>
sealed class ShelfRow : Component
{
    int placed;

    public void Arrange()
    {
        float x = -Object.Children.Sum(it => it.Size.X) / 2;
        foreach (SceneObject it in Object.Children)
        {
            it.X = x + it.Size.X / 2;
            x += it.Size.X;
        }
        placed = Object.Children.Count;
    }

    protected override void OnCreated() => Arrange();

    protected override void OnAfterFrame()
    {
        if (Object.Children.Count != placed) Arrange();
    }
}
