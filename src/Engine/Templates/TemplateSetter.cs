using System.Reflection;

namespace Gridhold.Engine;

/// <summary>Puts one authored value onto a component.</summary>
internal abstract class TemplateSetter
{
    public abstract void Apply(object target);
}

internal sealed class FieldSetter(FieldInfo field, object? value) : TemplateSetter
{
    public override void Apply(object target) => field.SetValue(target, value);
}

internal sealed class PropertySetter<TOwner, TValue>(MethodInfo setter, object? value) : TemplateSetter
{
    private readonly Action<TOwner, TValue?> set = setter.CreateDelegate<Action<TOwner, TValue?>>();
    private readonly TValue? value = (TValue?)value;

    public override void Apply(object target) => set((TOwner)target, value);
}

/// <summary>A text behind a key, asked for each time because the language may have changed.</summary>
internal sealed class TextSetter(TemplateMember member, string key) : TemplateSetter
{
    public override void Apply(object target) => member.Set(target, TemplateTexts.Get(key));
}
