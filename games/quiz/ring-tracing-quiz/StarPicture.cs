namespace Kelmo.Games.SonhosDeJose2;

/// <summary>What the child has drawn, in all its colours. It gets up on two legs and walks across the sky to its place, where it stays.</summary>
sealed class StarPicture : SceneObject
{
    const float Small = 0.3f, Rises = 1, Walks = 2.6f;
    const int Hops = 5;

    readonly Vector2 home;
    readonly SceneObject[] legs = [Leg(-1), Leg(1)];

    public StarPicture(string figure, Vector2 home) : base("Star picture", active: false)
    {
        this.home = home;
        Add(legs);
        Add(new Image(Pictures.Drawn(figure)));
        Add(new Walker(this));
    }

    /// <summary>Until it stands at its place.</summary>
    public static float Seconds => Rises + Walks;

    static Prop Leg(int side) => new(Pictures.Leg, at: (side * 46, -Pictures.FigureHeight / 2 + 26)) { new Sway(side * 24, 0.5f) };

    IEnumerator<Wait> Go()
    {
        Vector2 from = WorldPosition;
        Alpha = 0;
        this.FadeTo(1, Rises / 2);
        yield return Wait.Seconds(Rises);
        this.ScaleTo(Small, Walks, Ease.InCubic);                    // large as long as it is on its way
        for (int hop = 1; hop <= Hops; hop++) yield return this.JumpTo(Vector2.Lerp(from, home, hop / (float)Hops), 46, Walks / Hops, Ease.Linear);
        foreach (SceneObject leg in legs) leg.Active = false;
    }

    /// <summary>Sets out when the picture is shown.</summary>
    sealed class Walker(StarPicture picture) : Component
    {
        protected override void OnEnabled() => Run(picture.Go());
    }
}
