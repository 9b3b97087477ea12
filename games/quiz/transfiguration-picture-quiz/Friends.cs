namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>Peter, James and John close in front, seen from behind. The light is too bright for their eyes; at each new sight they peep.</summary>
sealed class Friends : SceneObject
{
    const float Feet = -485, Peeping = 2.6f;

    static readonly Pose behind = Pose.Stand with { Behind = true, Turn = 0 };

    static readonly Gesture
        hide = Resting(behind with { Left = new(-30, -138), Right = new(30, -138), Tilt = 5 }),
        peep = Resting(behind with { Left = new(-54, -96), Right = new(54, -96), Bob = -4 }),
        cheer = Resting(behind with { Left = new(-66, -134), Right = new(66, -134), Bob = -6 });

    readonly Person[] friends;

    /// <param name="areStill">In a scene in which nothing will be seen, so that it opens sooner.</param>
    public Friends(bool areStill = false) : base("Friends") =>
        Add(friends = [.. new[] { (Cast.Peter, -380f), (Cast.James, 0f), (Cast.John, 380f) }.Select(it => new Person(it.Item1, at: (it.Item2, Feet), scale: 1.8f, hide, also: areStill ? [] : [peep, cheer], facesLeft: false))]);

    public void Peep()
    {
        foreach (Person friend in friends) friend.View.Do(peep);
        this.Later(Peeping, () =>
        {
            foreach (Person friend in friends) friend.View.Do(hide);
        });
    }

    public void Cheer()
    {
        this.StopTweens();
        foreach (Person friend in friends) friend.View.Do(cheer);
    }

    static Gesture Resting(Pose pose) => new(2, 6, (t, _) => pose with { Bob = pose.Bob + MathF.Round(3 * MathF.Sin(t * MathF.Tau)) / 2 }, Loop: true) { EmptyHands = true };
}
