namespace Kelmo.Games.SonhosDeJose2;

/// <summary>What the child has drawn, in all its colours. It looks round, and when the child goes on it walks on two legs to its place in the sky, where it stays.</summary>
sealed class StarPicture : SceneObject
{
    const float Small = 0.23f, Rises = 0.5f, Walks = 1.6f;
    const int Hops = 4;

    readonly Vector2 home;
    readonly SceneObject[] legs = [Leg(-1), Leg(1)];

    public StarPicture(string figure, Vector2 home) : base("Star picture", active: false)
    {
        this.home = home;
        Add(legs);
        Add(new Image(Pictures.Drawn(figure)));
        Add(new Swing { Vertical = 7, Frequency = 1.6f });
    }

    /// <summary>It takes the place of the stars.</summary>
    public void Appear()
    {
        Active = true;
        Alpha = 0;
        this.FadeTo(1, Rises);
        this.PunchScale(new Vector2(0.12f), 0.8f);
    }

    public void GoHome() => Get<Swing>().Run(Walk());

    static Prop Leg(int side) => new(Pictures.Leg, at: (side * 46, -Pictures.FigureHeight / 2 + 26)) { new Sway(side * 24, 0.5f) };

    IEnumerator<Wait> Walk()
    {
        Get<Swing>().Enabled = false;
        Vector2 from = WorldPosition;
        this.ScaleTo(Small, Walks);
        for (int hop = 1; hop <= Hops; hop++) yield return this.JumpTo(Vector2.Lerp(from, home, hop / (float)Hops), 46, Walks / Hops, Ease.Linear);
        foreach (SceneObject leg in legs) leg.Active = false;
    }
}
