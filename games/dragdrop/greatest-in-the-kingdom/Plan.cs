/*
 * Shows the wanted person as a figure with name and voice, and one tick each for head, torso and
 * legs. Show starts a person with no ticks; Tick then turns on the mark of one part.
 */
using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>The carver's drawing on the wall: who is wanted now, and which parts are right already.</summary>
sealed class Plan : SceneObject
{
    readonly Image drawing = new(Peoples[0].FigurineImage);
    readonly Label name = new("", new TextStyle(30, Cocoa, Weight.Bold) { Width = 200, Lines = 1 });
    readonly SpokenText voice = new();
    readonly SceneObject[] ticks;

    public Plan(Place at) : base("Plan", at)
    {
        ticks = [.. new[] { Figurine.HeadAt, Figurine.TorsoAt, Figurine.LegsAt }.Select(height =>
            new Prop(Ui.Right, at: (92, height * 1.15f - 92), scale: 0.72f, name: "Tick", active: false) { new PopIn() })];
        Add(voice);
        Add(new Prop(Pictures.PlanPaper));
        Add(new SceneObject("Drawing", at: (-20, -92), scale: 1.12f) { drawing });
        Add(new SceneObject("Name", at: (0, -126)) { name });
        Add(new SceneObject("Say again", at: (0, -184)) { voice.Button(40) });
        // Copies the place and size of the ticks, so an open box remains where a tick is still
        // off.
        Add(ticks.Select(tick => new Prop(Pictures.Open, tick.Position, tick.Scale.X)));
        Add(ticks);
    }

    public void Show(People person)
    {
        drawing.Picture = person.FigurineImage;
        name.Text = person.TittleMessage;
        voice.Text = person.TittleMessage;
        foreach (SceneObject tick in ticks) tick.Active = false;
    }

    /// <summary>
    /// The array runs head, torso, legs from 0, so the enum has to number them 1, 2, 3: Head as 1
    /// gives ticks[0].
    /// </summary>
    public void Tick(MRC_Item.BodyPart part) => ticks[(int)part - 1].Active = true;
}
