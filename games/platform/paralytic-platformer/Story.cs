using Kelmo.Films;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>
/// To whom the friends carry the man, and what happens there. It stands in story.json, and for a week with another story
/// in a file with its number; so do the levels.
/// </summary>
/// <param name="Carried">The man whom they carry, named as in films.</param>
/// <param name="Healers">Names in the art kit; the first one heals him.</param>
/// <param name="Room">Where it happens: one of the art kit's sceneries.</param>
/// <param name="ThroughRoof">His friends let him down on ropes; else he lies there on his mat.</param>
/// <param name="Home">Where the healed man runs: a thing of the art kit.</param>
/// <param name="Carry">What the child is asked to do.</param>
/// <param name="Tells">Line by line; with the last one he stands up.</param>
sealed record Story(string Carried, string[] Healers, string Room, bool ThroughRoof, string Home, Term Carry, Term[] Tells, Term TakeHome)
{
    public static Story Now => GameFiles.Here.Json<Story>("story.json");

    public Figure Man => (Figure)Wardrobe.Somebody(Carried)!;

    /// <summary>Who was told to take his mat has it under his arm.</summary>
    public Figure Healed => Man with { Mood = Mood.Laugh, InRight = ThroughRoof ? Held.Mat : null, Stance = Pose.Hold };

    public Picture Scenery => Named.Scenery(Room);
}
