namespace Kelmo.Games.DoisFundamentos;

/// <summary>The child's own house as far as it stands, and a hand that carries the next part to its place.</summary>
sealed class StillMissing : SceneObject
{
    const float Small = 0.44f;

    static readonly Vector2 doorstep = new(-150, -84), shelf = new(230, -10);

    /// <param name="places">Of the site where the child builds.</param>
    public StillMissing(Func<IReadOnlyList<SceneObject>> places) : base("Still missing") =>
        Add(new WhenShown(() => Show([.. places().Select(place => place.Get<DropPlace>().IsFull)])));

    void Show(bool[] stands)
    {
        foreach (SceneObject old in Children.ToArray()) old.Destroy();
        Add(HousePart.All.Select((part, i) => new Prop((stands[i] ? House.Fitted : House.Holes)[i], at: At(part), Small)));
        int next = Array.IndexOf(stands, false);
        if (next >= 0) Add(TutorialPage.Carry(new Prop(House.Loose[next], at: (shelf.X, shelf.Y), Small), At(HousePart.All[next])));
    }

    static Vector2 At(HousePart part) => doorstep + Small * new Vector2(part.X, part.Y);
}
