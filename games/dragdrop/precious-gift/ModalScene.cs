namespace Kelmo.Games.PreciosoPresente;

/// <summary>What comes next, in a picture and a few words.</summary>
static class ModalScene
{
    public static void Build(Scene scene)
    {
        SceneObject[] panels =
        [
            Panel("stable", new Prop(Pictures.ShadowOf(Pictures.Piece("Sheep")), at: (120, 0), scale: 1.1f),
                new SceneObject("Sheep", at: (-170, 0), scale: 1.1f) { new Image(Pictures.Piece("Sheep")) }, new SceneObject("Hand") { new PointingHand(new(-170, 0), new(120, 0)) { Drags = true } }),
            Panel("stable.done", new Prop(Pictures.Piece("ChildInManger"), scale: 1.4f)),
            Panel("present", new Prop(Pictures.Piece("Gift Coral"), scale: 1.5f) { new Sway(4) }),
            Panel("present.done", new Prop(Pictures.Bow, scale: 1.1f), new SceneObject("Hand") { new PointingHand(new Vector2(0, 0)) }),
        ];
        scene.Add(new Canvas("Modal") { new ObjectiveModalManager { Modals = panels }, panels });
    }

    static SceneObject Panel(string term, params SceneObject[] pictures) => new(term, active: false)
    {
        new Curtain(Clear(Cocoa, 0.4f)) { Touchable = true },
        new Panel(760, 430),
        new PopIn(),
        new SpokenText(Texts.Get(term)),
        new SceneObject("Pictures", at: (0, 60)) { pictures },
        new SceneObject("Text", at: (0, -125)) { new Label(Texts.Get(term), Ui.Reading(640, 34)) },
    };
}
