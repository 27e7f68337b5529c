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

internal abstract class PropertySetter : TemplateSetter
{
    /// <summary>Called once, right after it was made: a constructor with parameters would cost each kind a compiled method.</summary>
    public abstract PropertySetter With(MethodInfo setter, object? value);
}

internal sealed class PropertySetter<TOwner, TValue> : PropertySetter
{
    private Action<TOwner, TValue?> set = null!;
    private TValue? value;

    public override PropertySetter With(MethodInfo setter, object? value)
    {
        set = setter.CreateDelegate<Action<TOwner, TValue?>>();
        this.value = (TValue?)value;
        return this;
    }

    public override void Apply(object target) => set((TOwner)target, value);
}

/// <summary>A text behind a key, asked for each time because the language may have changed.</summary>
internal sealed class TextSetter(TemplateMember member, string key) : TemplateSetter
{
    public override void Apply(object target) => member.Set(target, TemplateTexts.Get(key));
}
