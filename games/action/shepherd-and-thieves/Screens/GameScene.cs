namespace Kelmo.Games.OBomPastor2;

/// <summary>The fold with a pool of figures, most of them hidden.</summary>
static class GameScene
{
    /// <summary>As many as the last round has.</summary>
    const int Most = 7;

    public static void Build(Scene scene)
    {
        OBP2_GameManager.Round[] rounds = GameFiles.Here.Json<OBP2_GameManager.Round[]>("rounds.json");
        var taps = new OBP2_Raycaster();
        var hud = new Hud();
        SceneObject[] figures = [.. Enumerable.Range(0, Most).Select(_ => Figure(taps, hud))];
        scene.Add(
            new SceneObject("Game")
            {
                new OBP2_GameManager { m_rounds = rounds, m_memorizationPopup = hud.MemorizationCard },
                taps,
                new OBP2_AudioManager(),
                new OBP2_ShepherdManager
                {
                    m_heads = Costumes.Heads,
                    m_torsos = Costumes.Torsos,
                    m_legs = Costumes.Legs,
                    m_shepherdPool = [.. figures.Select(it => it.Get<OBP2_Shepherd>())],
                },
            },
            new Prop(Fold.Land, order: -200),
            Fold.Sheep(),
            new SceneObject("Shadows", order: -150) { figures.Select(it => it.Get<OBP2_Shepherd>().m_shadow.Object) },
            new SceneObject("Figures") { figures },
            Weather.Fog(() => hud.IsFogNear ? 0.5f : 0),
            new SceneObject("Hint", order: 150) { IdleHelp.HowToChoose(figures, () => taps.CanRaycast, first: 2, right: () => figures.FirstOrDefault(IsThief)) },
            hud);
    }

    static bool IsThief(SceneObject figure) => figure.IsActive && !figure.Get<OBP2_Shepherd>().Innocent;

    static SceneObject Figure(OBP2_Raycaster taps, Hud hud)
    {
        Image head = new(), torso = new(), legs = new();
        SceneObject touch = new("Touch", at: (0, 96)) { new TapArea(120, 190) };
        var figure = new SceneObject("Figure");
        var shadow = new Shadow { Owner = figure };
        _ = new SceneObject("Shadow", active: false) { shadow };
        figure.Add(new OBP2_Shepherd
        {
            m_headRenderer = head, m_torsoRenderer = torso, m_legsRenderer = legs, m_smokeTemplate = OBP2_Smoke.Template, m_shadow = shadow,
        });
        figure.Add([new SceneObject("Legs") { legs }, new SceneObject("Torso") { torso }, new SceneObject("Head") { head }, touch]);
        figure.Add(new Press(() =>
        {
            if (hud.AsksWhoIsNew) hud.PutQuestionAway();
            if (taps.CanRaycast) taps.Hit(figure);
            else figure.Hop(20, 0.35f);                               // while one looks they only say hello
        }));
        return figure;
    }
}
