namespace Kelmo.Games.SonhosDeJose2;

/// <summary>What the child has drawn, in all its colours. When the child goes on it hops to its place in the sky, where it stays.</summary>
sealed class StarPicture : SceneObject
{
    /// <summary>At home, where each has its own room between the clock and the button that skips a question.</summary>
    const float Small = 78;

    const float Rises = 0.5f;

    /// <summary>Seconds of its way home.</summary>
    public const float Hopping = 1.2f;

    const int Hops = 4;

    readonly Vector2 home;

    public StarPicture(string figure, Vector2 home) : base("Star picture", active: false)
    {
        this.home = home;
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

    public void GoHome() => Get<Swing>().Run(Hop());

    IEnumerator<Wait> Hop()
    {
        Get<Swing>().Enabled = false;
        Vector2 from = WorldPosition;
        var bounds = Get<Image>().Bounds;
        this.ScaleTo(Small / MathF.Max(bounds.Width, bounds.Height), Hopping);
        for (int i = 1; i <= Hops; i++) yield return this.JumpTo(Vector2.Lerp(from, home, i / (float)Hops), 46, Hopping / Hops, Ease.Linear);
    }
}
