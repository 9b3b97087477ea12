namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The path at the foot of the hungry hill, and all that comes along on it.</summary>
static class GameScene
{
    /// <summary>How fast the people glide past, the nearest row first; the ground is 1.</summary>
    static readonly float[] depths = [0.3f, 0.2f, 0.13f, 0.08f, 0.05f, 0.03f];

    static readonly Template crumbs = Bursts.Of(14, 300, 1, Bursts.Star, Pictures.Crumb);

    static readonly Figure[] friends = [Cast.Andrew, Cast.Philip, Cast.Peter, Cast.John];

    public static void Build(Scene scene)
    {
        MPP_BreadSpawner spawner = null!;
        Hill hill = null!;
        float Score() => spawner?.m_score ?? 0;
        void Feed()
        {
            spawner.score();
            hill.Feed(Score());
        }

        var ground = new MPP_GroundSpawner { Score = Score };
        var person = new Person(Cast.Kiro, scale: 1.64f, gesture: Gesture.Idle, also: [Gesture.Run, Gesture.Jump, Gesture.Struggle], facesLeft: false);
        var kiro = new MPP_KiroController { View = person.View, Ground = ground };
        hill = new Hill((row, i) => row.Add(new MPP_GroundMovement(kiro, Score, depths[i])), meals: [Meal.Awaited, Meal.Eaten]);
        SceneObject things = new("Breads", order: 5) { new MPP_GroundMovement(kiro, Score) }, behind = new("Friends", order: -5) { new MPP_GroundMovement(kiro, Score, 0.8f) };

        var bar = new StarBar(Place.Top(150));
        EndPanel lost = LastPicture.Lost("lost", Why.Hearts), late = LastPicture.Lost("late", Why.Time);
        spawner = new MPP_BreadSpawner
        {
            kiro = kiro, Along = things, Behind = behind, barraProgresso = bar, derrota = lost, semTempo = late,
            m_breads = [MPP_BreadController.Of(Pictures.Bread, crumbs, Feed), MPP_BreadController.Of(Pictures.RoundBread, crumbs, Feed)],
            m_npcs = [.. friends.Select(friend => new Template(() => new Person(friend, scale: 1.35f, gesture: Gesture.Cheer, facesLeft: true, name: "Friend")))],
        };
        scene.Add(
            hill,
            new SceneObject("Crowd") { new SoundWhile(Sounds.Effect("crowd"), () => MPP_GameManager.Instance.verifyGame()) { Volume = 0.2f } },
            behind,
            new SceneObject("Ground") { ground, new MPP_GroundMovement(kiro, Score) },
            MenuScene.Lake(new MPP_GroundMovement(kiro, Score)),
            things,
            new SceneObject("Ahead", at: (Track.Ahead, Track.Foot)) { spawner, new BoxCollider(new Vector2(4, 80)) { IsSolid = false } },
            new SceneObject("Kiro", at: (Track.KiroX, Track.Foot), tag: "Player")
            {
                kiro, person,
                new BoxCollider(new Vector2(Track.FeetWidth, 12), new Vector2(0, 4)) { IsSolid = false },
                new SceneObject("Body", tag: "Player") { new BoxCollider(new Vector2(90, 190), new Vector2(0, 130)) { IsSolid = false } },
            },
            Hud.Build(kiro, bar, lost, late));
    }
}
