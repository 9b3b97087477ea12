namespace Kelmo.Games.FiguraMaluca;

/// <summary>Shows what the found toys are worth: a star for each thousand. After the last toy it leads on to the party.</summary>
sealed class Prize : SceneObject
{
    const int Most = 5000;

    const float OverFeet = -236;

    static readonly TextStyle style = new(40, Cocoa, Weight.Bold) { Width = 580, Height = 64, Lines = 1 };

    readonly Label words = new("", style);
    readonly SceneObject[] stars = [.. Enumerable.Range(0, Week.Toys).Select(i => new Prop(Ui.Star, at: ((i - 2) * 108, 46), scale: 1.25f, name: "Star") { new PopIn(i * 0.12f) })];
    readonly SceneObject dimmed = new("Dimmed", active: false) { Ui.Dimmed() }, panel, wayOn;

    public Prize(Action finish) : base("Prize", active: false)
    {
        Add(dimmed);
        Add(panel = new SceneObject("Panel")
        {
            new PopIn(), new Panel(660, 230),
            Enumerable.Range(0, Week.Toys).Select(i => new Prop(Ui.EmptyStar, at: ((i - 2) * 108, 46), scale: 1.25f)),
            stars,
            new SceneObject("Words", at: (0, -56)) { words },
            (wayOn = new WayOn(finish, at: (0, -215)) { Active = false }),
        });
    }

    /// <returns>What is said meanwhile.</returns>
    public string Show(int score, bool isLast)
    {
        foreach (var (i, star) in stars.Index()) star.Active = score > i * 1000;
        dimmed.Active = wayOn.Active = isLast;
        string text = score == 0 ? "" : isLast && score == Most ? Texts.Get("most") : Texts.Get("points");
        words.Text = text.Replace("{0}", isLast ? $"<size=40>{score}</size>" : $"{score}", StringComparison.Ordinal);
        panel.Y = isLast ? 0 : OverFeet;                               // the face of who was found is seen
        Active = true;
        return text.Replace("{0}", $"{score}", StringComparison.Ordinal).ToLowerInvariant();      // capitals would be spelled
    }
}
