namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>The garden, which stays from level to level; boards, previews and results come over it.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        var clock = new Label("05:00", Plate.Style);
        Gesture[] feelings = [Gesture.Hop, Gesture.Cheer];
        Person kiro = new(Cast.Kiro, at: (574, -338), scale: 1.55f, Gesture.Sit, also: feelings), friend = new(Story.Friends[0], at: (424, -330), scale: 1.55f, Gesture.Sit, also: feelings);
        var game = new JRL1_GameController { m_timerText = clock, m_wrong = Sounds.Effect("wrong"), m_right = Sounds.Effect("right"), friends = [kiro.View, friend.View] };
        scene.Add(
            new SceneObject("Game") { game, new BackgroundMusic(Garden.Music) },
            Garden.View(() => game.Progress),
            friend, kiro,
            new Canvas { Garden.Blossom(), TopRow.Clock(clock), TopRow.Pause("Game") });
    }
}
